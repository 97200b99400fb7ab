using Playhouse.Games.Meadow;

namespace Playhouse;

/// <summary>Everything that is there before the first scene.</summary>
internal static class App
{
    public const string FirstScene = "Meadow";

    public static void Begin()
    {
        Layers.Define();
        Configurations.Register("MailConfiguration", static () => new MailConfiguration());
        Configurations.Register("AlternativeIcons", static () => new AlternativeIcons());
        // The first of the list: no way back leads to it.
        Scenes.Register<TransitionScene>(ConstantScenes.TransitionScene);
        Scenes.Register<MeadowScene>(FirstScene);
        Scenes.Load(FirstScene);
    }
}
