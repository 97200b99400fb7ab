namespace Playhouse.Gameplay;

/// <summary>
/// Small children tap twice, and many on and on. What comes under their finger meanwhile wasn't meant: it and all below it give way to
/// such taps, but do nothing.
/// </summary>
public sealed class TapGuard : Component, IClickFilter
{
    /// <summary>Seconds. Whoever still taps on then means it.</summary>
    private const float Longest = 2.5f;

    /// <summary>Later by all the time in which it couldn't be seen or tapped.</summary>
    private float _came;

    /// <summary>For what the back key presses too.</summary>
    public bool AllowsBackKey => Allows(Touches.BackSeriesBegan);

    protected override void OnEnable() => Restart();

    protected override void OnFrame()
    {
        if (!Pointers.Enabled || Scenes.AreHidden)
            _came += Clock.UnscaledFrameTime;
    }

    /// <summary>It comes to another place. What is switched on needs no call.</summary>
    public void Restart() => _came = Clock.UnscaledTime;

    public bool AllowsClick(PointerEvent pointer) => Allows(pointer.SeriesBegan);

    /// <summary>What it stands on may have come later.</summary>
    private bool Allows(float seriesBegan) => (seriesBegan > _came || Clock.UnscaledTime >= _came + Longest)
        && SceneObject.Parent?.GetAbove<TapGuard>()?.Allows(seriesBegan) != false;
}
