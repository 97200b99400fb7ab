namespace Playhouse.Games.Shapes;

/// <summary>Takes in a shape of its own form, size and color.</summary>
public sealed class Hole : DriftingPiece
{
    /// <summary>Marks the objects into which shapes snap.</summary>
    public const string Tag = "Hole";

    private const int MovingOrder = 10;
    private const float Swollen = 1.15f;

    public HoleMode Mode { get; private set; }

    /// <summary>The one that it belongs to, in the endless game.</summary>
    public Shape? Shape { get; set; }

    /// <summary>It has its shape, and takes no other one.</summary>
    public bool IsTaken { get; set; }

    public int RenderOrder { set => mDrawOrderGroup?.Order = value; }

    public EventHandlers<Hole> AppearEvent { get; } = new();
    public EventHandlers<Hole> DisappearEvent { get; } = new();

    protected override bool IsFlying => Mode == HoleMode.Fly;

    protected override void OnExpose()
    {
        base.OnExpose();
        Mode = HoleMode.None;
        IsTaken = false;
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        Mode = HoleMode.None;
        Shape = null;
        AppearEvent.Clear();
        DisappearEvent.Clear();
    }

    /// <summary>Lets it pop up. False when it does already.</summary>
    public bool Appear()
    {
        if (Mode == HoleMode.Appear)
            return false;
        Mode = HoleMode.Appear;
        PopUp(OnAppeared);
        return true;
    }

    private void OnAppeared()
    {
        Mode = HoleMode.None;
        AppearEvent.Raise(this);
        if (Speed > 0)
            mDrawOrderGroup?.Order += MovingOrder;
    }

    /// <summary>Lets it drift. False unless it rests. With a shape on its way into it, it waits.</summary>
    public bool Fly()
    {
        if (Mode != HoleMode.None || IsTaken)
            return false;
        Mode = HoleMode.Fly;
        ShowSize(Scale);
        return true;
    }

    /// <summary>Lets it rest. False when it does already.</summary>
    public bool Stop()
    {
        if (Mode == HoleMode.None)
            return false;
        Tweens.Kill(Transform);
        Mode = HoleMode.None;
        ShowSize(Scale);
        return true;
    }

    /// <summary>Swells for a moment, to show a child that it is meant.</summary>
    public void Beckon()
    {
        if (Mode is HoleMode.Appear or HoleMode.Disappear || IsTaken)
            return;
        Tweens.Kill(Transform);
        GrowTo(Scale * Swollen, 0.15f).Ease(Ease.OutQuad).OnDone(() => GrowTo(Scale, 0.35f).Ease(Ease.OutBack));
    }

    /// <summary>Lets it vanish. False when it does already.</summary>
    public bool Disappear()
    {
        if (Mode == HoleMode.Disappear)
            return false;
        Mode = HoleMode.Disappear;
        Vanish(OnDisappeared);
        PlayClip(volume: 0.7f);
        return true;
    }

    private void OnDisappeared()
    {
        Mode = HoleMode.None;
        DisappearEvent.Raise(this);
    }
}
