namespace Playhouse.Gameplay;

/// <summary>Turns objects into sources, and keeps them below its own object.</summary>
public sealed class AudioSourceFactory : Component, IFactory<SoundSource, SceneObject>
{
    public SoundSource Create(SceneObject template)
    {
        template.Name = "Source made by factory";
        template.SetParent(SceneObject);
        return template.Add(new SoundSource());
    }
}
