using Playhouse.Games.Meadow;

namespace Playhouse;

/// <summary>Everything that is there before the first scene.</summary>
internal static class App
{
    public const string FirstScene = "Meadow";

    public static void Begin()
    {
        Layers.Define();
        // The first of the list: no way back leads to it.
        Scenes.Register<TransitionScene>(ConstantScenes.TransitionScene);
        Scenes.Register<MeadowScene>(FirstScene);
        Scenes.Load(FirstScene);
    }
}
