/*
 * Plays its clip through the shared SoundsPlayer at a click, or nothing if there is no player.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>The sound of a click.</summary>
public sealed class BtnSound : Component, IPointerClick
{
    internal SoundClip? clickSound;

    public void OnPointerClick(PointerEvent pointer) => SoundsPlayer.instance?.PlaySoundOneShot(clickSound);
}
