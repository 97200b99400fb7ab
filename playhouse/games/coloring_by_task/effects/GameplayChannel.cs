namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells a picture's decoration, such as its shade and shine, how much of it is to be seen.</summary>
internal sealed class GameplayChannel : BaseChannel
{
    /// <summary>Sets the decoration's alpha at once.</summary>
    public sealed class DecorAlphaChangeSignal : ASignal<float>;

    /// <summary>Fades the decoration to an alpha.</summary>
    public sealed class DecorAlphaSmoothChangeSignal : ASignal<float>;
}
