using Playhouse.Games.Garage;
using Playhouse.Painting;
using Playhouse.Shell;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Vehicles;

/// <summary>The body of a vehicle, with the paint that travels along with it.</summary>
public class VehicleView : Component, IPaintedVehicle
{
    /// <summary>By default the one on its own object.</summary>
    internal SpriteRenderer? _bodySprite;

    /// <summary>All that is drawn of the vehicle. It is as large as the child sees it on its way.</summary>
    internal Transform _hull = null!;

    /// <summary>How many times as large it is in the garage.</summary>
    internal float garageScale = 2.1f;

    private PaintThumbnail? _paintThumbnail;

    /// <summary>The scale of the hull as it was made.</summary>
    private Vector3? _travelScale;

    public SpriteRenderer BodySprite { get; set; } = null!;

    /// <inheritdoc/>
    public Bitmap? MainTexture { get; set; }

    /// <inheritdoc/>
    public Bitmap? FirstLoadTexture { get; set; }

    protected sealed override void OnWake()
    {
        BodySprite = _bodySprite ?? Get<SpriteRenderer>()!;
        OnAwakened();
    }

    protected sealed override void OnEnable()
    {
        ListenUntilDisabled(SceneTransition.OnSceneLoadStart, DestroyPaintTools);
        OnEnabled();
    }

    protected sealed override void OnDisable() => OnDisabled();

    protected sealed override void OnDestroy()
    {
        _paintThumbnail?.Dispose();
        MainTexture?.Dispose();
        FirstLoadTexture?.Dispose();
        MainTexture = FirstLoadTexture = null;
        OnDestroyed();
    }

    /// <summary>Shows a copy of what the body shows now, to paint on. The first one is kept clean, for the sponge.</summary>
    public void SetMainTexture()
    {
        if (MainTexture is { } before)
            _paintThumbnail?.End(before);
        var painting = Bitmap.Of(BodySprite.Sprite!);
        MainTexture?.Dispose();
        MainTexture = painting;
        FirstLoadTexture ??= TextureExtension.DeCompress(painting);
        SetMainSprite();
    }

    /// <summary>The body shows its <see cref="MainTexture"/>, as large as its drawing.</summary>
    public void SetMainSprite() => BodySprite.Sprite = BodySprite.Sprite!.Repainted(MainTexture!);

    /// <summary>From the next garage on it shows the painting itself again.</summary>
    /// <param name="scale">How large the body is seen on its way, as a share of its drawing.</param>
    public void ShowPaintFromAfar(float scale)
    {
        if (MainTexture is { } painting)
            (_paintThumbnail ??= new PaintThumbnail(BodySprite)).Show(painting, new Vector2(painting.Width, painting.Height) * scale);
    }

    /// <summary>Makes the hull as large as it is in the garage, or as on its way.</summary>
    internal void ShowNear(bool isNear)
    {
        _travelScale ??= _hull.Scale;
        _hull.Scale = isNear ? _travelScale.Value * garageScale : _travelScale.Value;
    }

    /// <summary>What a garage has put on the vehicle to paint and wash it stays there.</summary>
    public void DestroyPaintTools()
    {
        SceneObject.GetBelow<MagicPaint>(Search.All)?.SceneObject.Destroy();
        SceneObject.GetBelow<SpongeTrigger>(Search.All)?.DestroyComponent();
    }

    protected virtual void OnAwakened() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }
}
