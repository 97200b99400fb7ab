namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public class Kernel : Component
{
    private static readonly PerRun<Kernel?> _singleton = new();

    internal string MainMenu = ShapesScenes.MainMenu;
    internal string MainGame = ShapesScenes.MainGame;
    internal string ExtraGame = ShapesScenes.ExtraGame;
    internal string Menu = "Menu";
    internal Config mConfig = null!;
    internal FormSettings mFormSettings = null!;
    internal Template? mSfxManagerTemplate;
    internal Template? mVoiceManagerTemplate;
    internal Template? mMusicManagerTemplate;

    public static Kernel? Singleton => _singleton.Value.Alive();
}
