using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// What an island shows of its game's packs: a cloud that offers them, then a ring around it that fills. The cloud naps while other
/// games come first. The arrival is celebrated when the child can see it, even if that is a later visit.
/// </summary>
internal sealed class IslandGameButtons : GameItemSpriteButtons
{
    internal DownloadableGame _game = null!;

    /// <summary>Holds the cloud's figure, the ring and all else that belongs to it.</summary>
    internal SceneObject _cloud = null!;

    /// <summary>The cloud's animator, with the states of <see cref="CloudAnimations"/>.</summary>
    internal Animator _mood = null!;
    internal IslandMist _mist = null!;

    /// <summary>The percentage for grown-ups, shown from 1% on.</summary>
    internal SceneObject _percent = null!;

    /// <summary>Holds the badge, which only a game that is here may wear.</summary>
    internal SceneObject _badge = null!;
    internal ArrivalCelebration _celebration = null!;

    private const float RingSeconds = 0.25f;

    /// <summary>The cloud's size at the moment of a tap.</summary>
    private const float TappedSize = 0.88f;
    private const float TapSeconds = 0.4f;

    /// <summary>The share of its haze that an island has lost when the ring is full.</summary>
    private const float Awakening = 0.7f;

    private GameState _state;
    private bool _isArriving;
    private Tween? _ringSize;
    private Tween? _dip;

    /// <summary>Whether the game is on its way, or waits for others.</summary>
    public bool HasRing { get; private set; }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<DownloadStateChangedSignal>(), OnStateSent);

    protected override void OnFrame()
    {
        if (_isArriving)
            progressVisualizer!.Show(1);
        if (!_celebration.IsSeen)
            // What came meanwhile needs no show.
            progressVisualizer!.CatchUp();
        else if (_isArriving && progressVisualizer!.Shown == 1 && _celebration.CanBegin)
            Celebrate();
        _percent.Active = HasRing && progressVisualizer!.Shown >= 0.01f;
        _mist.Goal = _state == GameState.Complete && !_isArriving ? 0 : 1 - Awakening * progressVisualizer!.Shown;
    }

    /// <summary>Answers a tap. The ring shows at once, though it may take a second until it is known whether the game can come.</summary>
    public void Answer()
    {
        if (!_cloud.Active)
            return;
        _dip?.Kill();
        _cloud.Transform.Scale = Vector3.One * TappedSize;
        _dip = _cloud.Transform.ScaleTo(1, TapSeconds).Ease(Ease.OutBack);

        if (_isArriving)
            Celebrate();
        else if (_state is GameState.CanDownload or GameState.Error && _celebration.Expect())
            Expect(CloudAnimations.Working);
    }

    public override void VisualizeGameState(GameState state)
    {
        _state = state;
        _isArriving = _celebration.IsDue;
        _cloud.Active = state != GameState.Complete || _isArriving;
        _cloud.Transform.LocalAngles = Vector3.Zero;
        _badge.Active = !_cloud.Active;
        if (state is GameState.IsLoading or GameState.Processing)
            _celebration.Expect();

        if (_isArriving || state == GameState.IsLoading)
            Expect(CloudAnimations.Working);
        else if (state == GameState.Processing)
            Expect(CloudAnimations.Napping);
        else if (_celebration.CallOff())
            TakeBack();
        else
            Offer();
    }

    private void OnStateSent(string key, GameState state)
    {
        // Refused at once: for the game's item that is no change.
        if (key == _game.Key && state == GameState.CanDownload && _state == state && _celebration.CallOff())
            TakeBack();
    }

    private void Expect(NameId mood)
    {
        _mood.Play(mood);
        if (HasRing)
            return;
        HasRing = true;
        SetProgressVisualizerState(true);
        progressVisualizer!.Restart();
        progressVisualizer.Transform.Scale = Vector3.Zero;
        ResizeRing(1, Ease.OutBack);
    }

    private void TakeBack()
    {
        HasRing = false;
        _mood.Play(CloudAnimations.Sorry);
        ResizeRing(0, Ease.InBack).OnDone(Rest);
    }

    private void Offer()
    {
        _mood.Play(CloudAnimations.Inviting);
        Rest();
    }

    /// <summary>Shows the state without the ring.</summary>
    private void Rest()
    {
        HasRing = false;
        _ringSize?.Kill();
        progressVisualizer!.Restart();
        base.VisualizeGameState(_state);
    }

    private void Celebrate()
    {
        _isArriving = false;
        Rest();
        // On islands at the side too, it flies up, not along their slope.
        _cloud.Transform.Angles = Vector3.Zero;
        _mood.Play(CloudAnimations.Leaving);
        _badge.Active = true;
        _celebration.Begin();
        Tweens.Call(CloudAnimations.LeavingDuration, () => _cloud.Active = _state != GameState.Complete).BoundTo(this);
    }

    private Tween ResizeRing(float size, Ease ease)
    {
        _ringSize?.Kill();
        return _ringSize = progressVisualizer!.Transform.ScaleTo(size, RingSeconds).Ease(ease);
    }
}
