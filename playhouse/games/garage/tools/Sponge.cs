namespace Playhouse.Games.Garage;

/// <summary>Washes the vehicle: rubbed long enough, all that was painted on it goes.</summary>
public sealed class Sponge : PaintTool
{
    /// <summary>The foam that follows the finger.</summary>
    internal ParticleEmitter foamSponge = null!;

    /// <summary>Two bursts that cover the whole body.</summary>
    internal ParticleEmitter foamOne = null!;
    internal ParticleEmitter foamTwo = null!;

    /// <summary>Seconds of rubbing, without lifting the finger, that wash the vehicle.</summary>
    internal float rubDuration = 2;

    /// <summary>Seconds for which foam covers the vehicle before it is clean.</summary>
    internal float clearDelay = 0.5f;

    /// <summary>The vehicle becomes as it first came into a garage; otherwise as it was when it was last given to the painter.</summary>
    internal bool resetTexture;
    internal SoundClip? rinseSound;

    /// <summary>After a wash the child has the brush again that it had before.</summary>
    internal bool returnsBrush;

    private const float BrushReturnsAfter = 0.5f;
    private const float LookAgainAfter = 0.1f;

    private static readonly PerRun<Sponge?> _instance = new();

    private readonly Sprite _nothing = new(new Bitmap(2, 2));
    private SoundSource _source = null!;
    private Tween? _fade;
    private Brush? _brushBefore;
    private IPaintedVehicle? _vehicle;
    private SpongeTrigger? _spongeTrigger;
    private float _rubElapsed;
    private bool _canRub;
    private bool _isFoaming;

    public static Sponge? instance => _instance.Value.Alive();

    protected override void OnWake()
    {
        _instance.Value = this;
        _source = SceneObject.Add(new SoundSource { Clip = audioClip, Loops = true, Volume = 0 });
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<SpongeTriggerSignal>(), SetupSponge);

    /// <summary>The vehicle outlives the garage.</summary>
    protected override void OnDestroy() => _spongeTrigger.Alive()?.DestroyComponent();

    public void SetupSponge(IPaintedVehicle vehicle)
    {
        _vehicle = vehicle;
        _spongeTrigger.Alive()?.DestroyComponent();
        _spongeTrigger = vehicle.BodySprite.SceneObject.Add(new SpongeTrigger());
        _spongeTrigger.OnSpongeStart.Add(SpongeStart);
        _spongeTrigger.OnSpongeRub.Add(SpongeRub);
        _spongeTrigger.OnSpongeLeave.Add(StopFoam);
        _spongeTrigger.OnSpongeStop.Add(SpongeStop);
        foamOne.Shape = new PictureShape { Renderer = vehicle.BodySprite };
        foamTwo.Shape = new PictureShape { Renderer = vehicle.BodySprite };
    }

    public void UseSponge()
    {
        if (!IsInPaintDepartment || PaintDepartment.Instance is not { } department)
            return;
        Signals.Get<UseSpongeSignal>().Dispatch(canPlayAnimationOfHero);
        Choose();
        // Touches are to wash, and not to paint.
        department.magicPaint.UsePaster(_nothing, autoPaster: false);
        _spongeTrigger.Alive()?.SetActive(true);
        _brushBefore = department.lastBrush ?? _brushBefore;
        department.lastBrush = null;
    }

    /// <summary>Whoever chooses a color wants to paint, and has the brush again.</summary>
    public void PutAside()
    {
        if (PaintDepartment.Instance is { lastBrush: null })
            _brushBefore?.UseBrush();
    }

    public override void Reset()
    {
        _spongeTrigger.Alive()?.SetActive(false);
        base.Reset();
    }

    public void SpongeStart(PointerEvent pointer)
    {
        if (!IsInPaintDepartment)
            return;
        _rubElapsed = 0;
        _canRub = true;
        Follow(pointer);
        StartFoam();
    }

    public void SpongeRub(PointerEvent pointer)
    {
        if (!_canRub)
            return;
        // A finger may stay down while the garage moves on, or while a screen hides the paint.
        if (!IsInPaintDepartment || PaintDepartment.Instance is not { paintCarMesh.ActiveInTree: true })
        {
            SpongeStop();
            return;
        }
        Follow(pointer);
        if (!_isFoaming)
            StartFoam();
        _source.Volume += Clock.FrameTime;
        _rubElapsed += Clock.FrameTime;
        if (_rubElapsed >= rubDuration)
            Rinse();
    }

    public void SpongeStop()
    {
        _canRub = false;
        StopFoam();
    }

    /// <summary>Takes away all paint and stickers.</summary>
    public void Clear()
    {
        var department = PaintDepartment.Instance!;
        if (!resetTexture)
        {
            department.ClearPaintTexture();
            return;
        }
        var painting = _vehicle!.MainTexture!;
        _vehicle.FirstLoadTexture!.Pixels.CopyTo(painting.Edit());
        department.SetPaintTexture(painting);
    }

    private void Follow(PointerEvent pointer) => foamSponge.Transform.Position = pointer.PointAt(foamSponge.Transform.Position.Z);

    private void StartFoam()
    {
        _isFoaming = true;
        foamSponge.Play();
        _fade?.Kill();
        _source.Play();
    }

    /// <summary>A finger that comes back goes on with what it has rubbed so far.</summary>
    private void StopFoam()
    {
        _isFoaming = false;
        foamSponge.Stop();
        _fade?.Kill();
        _fade = _source.VolumeTo(0, clearDelay).OnDone(_source.Stop);
    }

    private void Rinse()
    {
        HoldRace(returnsBrush);
        SpongeStop();
        foamOne.Play();
        foamTwo.Play();
        SoundsPlayer.instance?.PlaySoundOneShot(rinseSound);
        Tweens.Call(clearDelay, Clear).InRealTime().BoundTo(this);
        Tweens.Call(clearDelay + BrushReturnsAfter, SetLastBrush).InRealTime().BoundTo(this);
    }

    /// <summary>The child may have picked one up while the foam did its work.</summary>
    private void SetLastBrush()
    {
        HoldRace(false);
        // A finger that rubs on would paint at once.
        if (returnsBrush && Touches.IsDown)
        {
            Tweens.Call(LookAgainAfter, SetLastBrush).InRealTime().BoundTo(this);
            return;
        }
        if (IsInPaintDepartment)
            (PaintDepartment.Instance?.lastBrush ?? (returnsBrush ? _brushBefore : null))?.UseBrush();
    }

    private static void HoldRace(bool isHeld) => GarageNavigation.instance?.canGoMapScene = !isHeld;
}
