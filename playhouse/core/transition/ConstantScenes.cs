namespace Playhouse.Core;

/// <summary>Scenes that code asks for by name.</summary>
public static class ConstantScenes
{
    public const string TransitionScene = "TransitionScene";
    public const string Splash = "Splash";
}
