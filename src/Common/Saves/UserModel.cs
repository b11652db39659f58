namespace QuarnUser;

/// <summary>The data of a record.</summary>
public class UserModel;
