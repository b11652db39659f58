namespace MetaGame;

public class StringsUserSave : HashUserSave<StringsSaveData, string>;
