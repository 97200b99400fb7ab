namespace Stage;

/// <summary>From the opaque pixels of a picture, to all sides.</summary>
public sealed class PictureShape : EmissionShape, ICopiedInPart
{
    private PictureSpots _spots = new();

    /// <summary>Lies as if the emitter showed it.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Counts instead of <see cref="Sprite"/>: the picture that this one shows, wherever it stands.</summary>
    public SpriteRenderer? Renderer { get; set; }

    /// <summary>Only from its outline.</summary>
    public bool IsHollow { get; set; }

    private protected override bool Pick(out Vector3 place, out Vector3 way)
    {
        (place, way) = (Vector3.Zero, AnyWay());
        var sprite = Renderer.Alive() is { } renderer ? renderer.Sprite : Sprite;
        if (sprite == null)
            return false;
        _spots.Follow(sprite, IsHollow);
        return _spots.Pick(out place);
    }

    private protected override void Settle(Transform emitter, ref Vector3 place)
    {
        if (Renderer.Alive() is not { } renderer)
            return;
        if (renderer.FlipX)
            place.X = -place.X;
        if (renderer.FlipY)
            place.Y = -place.Y;
        place = emitter.ToLocal(renderer.Transform.ToWorld(place));
    }

    void ICopiedInPart.KeepSettings() => _spots = new();
}
