namespace Playhouse.Games.Shapes;

/// <summary>Lets the game's switch silence also what sounds by itself, on and below its object.</summary>
public sealed class SwitchedSounds : Component
{
    protected override void OnStart()
    {
        foreach (var source in SceneObject.GetAllBelow<SoundSource>(Search.All))
            source.Group ??= ShapesMix.Voice;
    }
}
