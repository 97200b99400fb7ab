namespace Playhouse.Games.Cooking;

/// <summary>Lets its object dip into the soup: while it is switched on, what is below the surface isn't seen.</summary>
internal sealed class WaterlineMask : Component
{
    internal SceneObject _shape = null!;

    /// <summary>Place of the surface, in the space of the object's parent.</summary>
    internal Vector2 _surface;

    private SpriteRenderer[] _dipped = [];

    /// <param name="thing">An object that has a sorting group of its own.</param>
    public static WaterlineMask AddTo(SceneObject thing)
    {
        var shape = thing.Add("Waterline", new SpriteRenderer { Sprite = Content.Art("waterline"), Masking = Masking.Mask });
        return thing.Add(new WaterlineMask { _shape = shape });
    }

    protected override void OnEnable()
    {
        _dipped = [.. SceneObject.GetAllBelow<SpriteRenderer>().Where(static part => part.Masking != Masking.Mask)];
        Mask(Masking.Inside);
    }

    /// <summary>Keeps the mask at the surface, however its object moves.</summary>
    protected override void OnLateFrame() =>
        (_shape.Transform.Position, _shape.Transform.Rotation) = (Transform.Parent!.ToWorld(_surface), Quaternion.Identity);

    protected override void OnDisable() => Mask(Masking.None);

    private void Mask(Masking masking)
    {
        _shape.Active = masking == Masking.Inside;
        foreach (var part in _dipped)
            part.Masking = masking;
    }
}
