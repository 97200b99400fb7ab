using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The lines that a steered plane draws in the air, and the small things that it leaves behind as it cruises.</summary>
public sealed partial class TrailController : Component
{
    /// <summary>Shows what the plane has flown into.</summary>
    internal ParticleEmitter? _customParticle;

    /// <summary>Plays while the plane cruises or turns.</summary>
    internal ParticleEmitter? _autopilotParticle;

    internal List<TrailRenderer> _mainTrail = [];

    /// <summary>The painted lines that take the place of the main ones: as many, in the same order.</summary>
    internal List<TrailRenderer> _coloredTrail = [];

    /// <summary>The outer lines. The upper one is drawn in a dive alone.</summary>
    internal TrailRenderer? _topTrail;
    internal TrailRenderer? _bottomTrail;

    /// <summary>How long paint lasts, in seconds.</summary>
    internal float _coloredTrailDuration = 10;
    internal Gradient _defaultColor = new();
    internal Material? _defaultMaterial;

    private const float SwitchOnDelay = 0.3f;

    private static readonly NameId _colorProperty = "_Color";

    private PlaneBehaviour? _plane;
    private Gradient previousColor = new();
    private bool _canPaintTrail;
    private bool _isTrailPainted;
    private bool _isTrail;
    private bool _isFalling;
    private Tween? _emissionDelayTween;
    private Tween? _returnDefaultTrail;
    private Sequence? _trailColorChange;

    /// <summary>Whether the plane draws. It begins a moment after it is set, so that a short touch leaves no stroke.</summary>
    public bool IsTrail
    {
        get => _isTrail;
        set
        {
            if (value)
            {
                EnableTrailWithDelay(SwitchOnDelay);
                return;
            }
            _emissionDelayTween?.Kill();
            _isTrail = false;
            SetTrailValue(false);
        }
    }

    private bool IsPainting => _canPaintTrail && (_mainTrail[0].Emits || _coloredTrail[0].Emits);

    protected override void OnEnable()
    {
        Init();
        ListenUntilDisabled(Signals.Get<AirVehicleFlyingStateSignal>(), PlaneModeChanged);
        ListenUntilDisabled(Signals.Get<TrailParticleChangeSignal>(), TakeParticles);
        ListenUntilDisabled(Signals.Get<TrailColorChangeSignal>(), PaintTrail);
        ListenUntilDisabled(Signals.Get<TrailParticlesScaleSignal>(), ScaleParticles);
    }

    protected override void OnDisable()
    {
        _emissionDelayTween?.Kill();
        _returnDefaultTrail?.Kill();
        _trailColorChange?.Kill();
        _isTrail = _isTrailPainted = false;
        DisableAllTrails();
        PutParticlesAway();
    }

    public void Init()
    {
        _canPaintTrail = _mainTrail.Count > 0 && _mainTrail.Count == _coloredTrail.Count;
        _plane = Get<PlaneBehaviour>();
        SetDefaultMaterial();
        previousColor = _defaultColor;
        _topTrail?.Colors = _defaultColor;
        _bottomTrail?.Colors = _defaultColor;
        BringParticles();
    }

    public void DisableAllTrails()
    {
        if (_topTrail == null || _bottomTrail == null)
            return;
        SetEmission(_mainTrail, false);
        SetEmission(_coloredTrail, false);
        _topTrail.Emits = _bottomTrail.Emits = false;
    }

    /// <summary>Draws lines after this delay, unless the finger has let go by then.</summary>
    public void EnableTrailWithDelay(float delay)
    {
        _isTrail = false;
        _emissionDelayTween?.Kill();
        _emissionDelayTween = Tweens.Call(delay, () =>
        {
            if (_plane.Alive()?.Mode is not (PlaneMode.Turbo or PlaneMode.Manual))
                return;
            SetTrailValue(true);
            _isTrail = true;
            _topTrail?.Emits = _isFalling;
        }).BoundTo(this);
    }

    public void SetTrailValue(bool value)
    {
        if (value)
        {
            _autopilotParticle?.Stop();
            SetMainTrailValue();
            return;
        }
        DisableAllTrails();
        PlayAutopilotParticle();
    }

    /// <summary>Colors all lines for a while.</summary>
    public void PaintTrail(Gradient gradient)
    {
        SetTrailColor(gradient, previousColor);
        previousColor = gradient;
        if (IsPainting)
            SetMainTrailValue();
    }

    public void ReturnDefaultTrailColor()
    {
        _trailColorChange?.Kill();
        SetDefaultMaterial();
        _isTrailPainted = false;
        if (IsPainting)
            SetMainTrailValue();
    }

    private void PlaneModeChanged(AirVehicleFlyingState state)
    {
        _isFalling = state == AirVehicleFlyingState.Falling;
        switch (state)
        {
            case AirVehicleFlyingState.Falling:
                _topTrail?.Emits = _isTrail;
                break;
            case AirVehicleFlyingState.TakeOff:
                SetTrailValue(true);
                break;
            case AirVehicleFlyingState.None:
                DisableAllTrails();
                StopParticles();
                break;
            default:
                _topTrail?.Emits = false;
                break;
        }
    }

    /// <summary>Paints the lines, unless they still have the same color.</summary>
    private void SetTrailColor(Gradient gradient, Gradient previous)
    {
        if (_isTrailPainted && previous == gradient)
            return;
        _isTrailPainted = true;
        _returnDefaultTrail?.Kill();
        _returnDefaultTrail = Tweens.Call(_coloredTrailDuration, ReturnDefaultTrailColor).BoundTo(this);
        _trailColorChange?.Kill();
        _trailColorChange = new Sequence();
        Paint(_topTrail, gradient, ahead: 0);
        Paint(_bottomTrail, gradient, ahead: 0);
        for (var i = 0; _canPaintTrail && i < _coloredTrail.Count; i++)
            Paint(_coloredTrail[i], gradient, ahead: i / (float)_coloredTrail.Count);
    }

    /// <summary>Takes the line through the colors and back.</summary>
    /// <param name="ahead">Where it begins, as a share: lines beside each other show several colors at once.</param>
    private void Paint(TrailRenderer? renderer, Gradient gradient, float ahead)
    {
        if (renderer?.OwnMaterial is not { } material)
            return;
        Show(0);
        _trailColorChange!.Join(Tweens.Between(0, 1, _coloredTrailDuration, Show).Ease(Ease.Linear));

        void Show(float share) => material.SetColor(_colorProperty, gradient.At(1 - MathF.Abs(1 - share - ahead)));
    }

    private void SetMainTrailValue()
    {
        _bottomTrail?.Emits = true;
        if (!_canPaintTrail)
            return;
        SetEmission(_mainTrail, !_isTrailPainted);
        SetEmission(_coloredTrail, _isTrailPainted);
    }

    private void SetDefaultMaterial()
    {
        _topTrail?.Material = _defaultMaterial;
        _bottomTrail?.Material = _defaultMaterial;
        foreach (var renderer in _mainTrail)
            renderer.Material = _defaultMaterial;
        foreach (var renderer in _coloredTrail)
            renderer.Material = _defaultMaterial;
    }

    private static void SetEmission(List<TrailRenderer> renderers, bool emits)
    {
        foreach (var renderer in renderers)
            renderer.Emits = emits;
    }
}
