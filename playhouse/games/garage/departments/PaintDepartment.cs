using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>Where the vehicle is painted. Always the first department.</summary>
public sealed class PaintDepartment : DepartmentBase
{
    /// <summary>Picked up again whenever the child comes back. Null while the sponge is in use.</summary>
    internal Brush? lastBrush;

    /// <summary>Carries the painter, and lies on the vehicle as long as the garage is open.</summary>
    internal SceneObject paintCarMesh = null!;
    internal MagicPaint magicPaint = null!;

    private static readonly PerRun<PaintDepartment?> _instance = new();

    public static PaintDepartment? Instance => _instance.Value.Alive();

    protected override void OnWake() => _instance.Value = this;

    /// <summary>The vehicle outlives the garage.</summary>
    protected override void OnDestroy() => paintCarMesh.Destroy();

    public override void PrepareCar()
    {
        magicPaint.Enabled = true;
        lastBrush?.UseBrush();
    }

    public override void DeactivateObjects()
    {
        ClearParticles();
        base.DeactivateObjects();
    }

    /// <summary>Lays the paint on a vehicle's body, and makes the vehicle ready to be washed.</summary>
    public void SetVehicle(IPaintedVehicle vehicle)
    {
        var body = vehicle.BodySprite;
        paintCarMesh.SetParent(body.SceneObject, Keep.Local);
        var scale = Screen.PixelsPerUnit / body.Sprite!.PixelsPerUnit;
        paintCarMesh.Transform.LocalPosition = body.Sprite.Shape.Center;
        paintCarMesh.Transform.Scale = (scale, scale, 1);
        // The body shows the same picture already. Drawn twice, its soft edges would become hard.
        paintCarMesh.Get<MeshRenderer>()!.Color = default;
        SetPaintTexture(vehicle.MainTexture!);
        Signals.Get<SpongeTriggerSignal>().Dispatch(vehicle);
    }

    /// <summary>Hidden, the paint feels no finger.</summary>
    public void SetActivePaint(bool value)
    {
        if (!value)
            ClearParticles();
        paintCarMesh.Active = value;
    }

    public void SetPaintTexture(Bitmap texture) => magicPaint.SetPaintTexture(texture);

    public void ClearPaintTexture() => magicPaint.Clear();

    /// <summary>Gives the tool back the particles that belong to its mode.</summary>
    public void ClearParticles() => magicPaint.SetParticle(null);
}
