namespace Playhouse.Core;

public static class BehaviourExtensions
{
    /// <summary>Plays over what sounds already, on a source of the component's object that is free, or on a new one.</summary>
    public static SoundSource? PlaySound(this Component component, SoundClip? clip, float volume)
    {
        if (clip == null)
            return null;
        var sources = component.SceneObject.GetAll<SoundSource>();
        var source = sources.Find(static s => !s.IsPlaying) ?? component.SceneObject.Add(new SoundSource());
        source.Clip = clip;
        source.Volume = volume;
        source.Play();
        return source;
    }

    /// <summary>Copies the template's whole object to the component's own place, upright and in its natural size.</summary>
    public static T CreateInstance<T>(this Component component, T template) where T : Component
    {
        var place = template.SceneObject.GetAll<T>().IndexOf(template);
        var copy = template.SceneObject.Copy(component.SceneObject);
        copy.Transform.LocalPosition = Vector3.Zero;
        copy.Transform.LocalAngles = Vector3.Zero;
        copy.Transform.Scale = Vector3.One;
        return copy.GetAll<T>()[place];
    }
}
