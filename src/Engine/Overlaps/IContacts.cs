namespace Engine;

/// <summary>Hears what touches the areas of its object, its colliders or its body. Both partners hear it; switching one off ends a contact without a call.</summary>
public interface IContacts
{
    void OnContact(in Contact contact) { }

    void OnContactEnded(in Contact contact) { }
}
