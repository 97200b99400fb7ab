namespace Playhouse.Games.Cars;

/// <summary>Keeps its object upright, where it stood beside its parent, however that turns.</summary>
public sealed class SleighFixRotation : Component
{
    private Vector3 dirrectionFromParrent;

    protected override void OnWake() => dirrectionFromParrent = Transform.Position - Transform.Parent!.Position;

    protected override void OnFrame()
    {
        Transform.Rotation = Quaternion.Identity;
        Transform.Position = Transform.Parent!.Position + dirrectionFromParrent;
    }
}
