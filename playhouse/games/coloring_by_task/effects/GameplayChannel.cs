namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells a picture's decoration, such as its shade and shine, how much of it is to be seen.</summary>
internal sealed class GameplayChannel : BaseChannel
{
    /// <summary>With the alpha that it gets at once.</summary>
    public sealed class DecorAlphaChangeSignal : ASignal<float>;

    /// <summary>With the alpha to which it fades.</summary>
    public sealed class DecorAlphaSmoothChangeSignal : ASignal<float>;
}
