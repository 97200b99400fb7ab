namespace Stage;

/// <summary>Emits particles from the opaque pixels of a picture, to all sides.</summary>
public sealed class PictureShape : EmissionShape, ICopiedInPart
{
    private OpaquePointSampler _sampler = new();

    /// <summary>The picture, which lies as if the emitter showed it.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Counts instead of <see cref="Sprite"/>: the picture that this one shows, wherever it stands.</summary>
    public SpriteRenderer? Renderer { get; set; }

    /// <summary>Emits only from the edge of what is opaque.</summary>
    public bool IsHollow { get; set; }

    private protected override bool Pick(out Vector3 place, out Vector3 way)
    {
        (place, way) = (Vector3.Zero, AnyWay());
        var renderer = Renderer.Alive();
        if ((renderer == null ? Sprite : renderer.Sprite) is not { } sprite)
            return false;
        _sampler.Follow(sprite, IsHollow);
        if (!_sampler.Pick(out var share))
            return false;
        place = (renderer?.Shape ?? sprite.Shape).PointAt(share);
        return true;
    }

    private protected override void Settle(Transform emitter, ref Vector3 place)
    {
        if (Renderer.Alive() is { } renderer)
            place = emitter.ToLocal(renderer.Transform.ToWorld(place));
    }

    void ICopiedInPart.KeepSettings() => _sampler = new();
}
