namespace Playhouse.Games.Shapes;

/// <summary>Puts the sound sources on and below its object under the game's sound switch.</summary>
public sealed class SwitchedSounds : Component
{
    protected override void OnStart()
    {
        foreach (var source in SceneObject.GetAllBelow<SoundSource>(Search.All))
            source.Group ??= ShapesMixer.Voice;
    }
}
