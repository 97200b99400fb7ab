namespace Playhouse.Books;

public sealed class ButtonComponent : MeshComponent
{
    public enum Type
    {
        None = 0,
        Exit = 1,
        Contents = 2,
        Settings = 3,
        MainMenu = 4,
        ReadToMe = 5,
        ReadMyself = 6,
        Previous = 7,
        Next = 8,
        Url = 9,
        Panel = 10,
        TogglePanel = 11,
        SwipeLeft = 12,
        SwipeRight = 13,
        PopupComplete = 14,
        PopupClose = 15,
        Rate = 19,
        Social = 20,
        UITextExpand = 21,
        UITextCollapse = 22,
        UITextSizePlus = 23,
        UITextSizeMinus = 24,
    }

    internal Type type;
}
