namespace Playhouse.Shell;

/// <summary>Lets its object click, as loud as <see cref="UserPreferences.SoundFXVolume"/>.</summary>
public sealed class ButtonSound : Component, IPointerClick
{
    internal SoundClip? audioClip;

    /// <summary>The object of this component plays it; by itself its own.</summary>
    internal Component? parent;

    public void OnPointerClick(PointerEvent pointer) => (parent ?? this).PlaySound(audioClip, UserPreferences.Instance.SoundFXVolume);
}
