namespace Utils.UpdateService;

public interface IUpdateListener
{
    void Update(float dt);

    void FixedUpdate(float dt);
}
