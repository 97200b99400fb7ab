namespace Playhouse.Gameplay;

/// <summary>Scrolls a texture of its object's material, which nobody else shares from then on.</summary>
public sealed class TextureMover : Component, IMovementBehaviour
{
    internal TextureMovementData _movementData = null!;

    private Tween? _moveTween;

    public void Begin()
    {
        End();
        var (material, texture) = (Get<Renderer>()!.OwnMaterial, _movementData.TextureName);
        _moveTween = material.OffsetTo(texture, material.GetOffset(texture) + _movementData.Direction, _movementData.Speed)
            .Ease(_movementData.Ease).Loops(_movementData.Loops).BoundTo(this);
    }

    public void End() => _moveTween?.Kill();
}
