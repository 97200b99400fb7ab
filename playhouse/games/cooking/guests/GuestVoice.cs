using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What a guest is heard with. A new sound ends the one before.</summary>
internal sealed class GuestVoice : Component
{
    internal CafeId _guest;

    /// <summary>The touch reaction, which has the guest's only sound source.</summary>
    internal TouchReaction _touch = null!;

    /// <summary>Volume when several guests are glad at once.</summary>
    private const float ChorusVolume = 0.5f;

    private string Cheer => Own("yay");

    /// <param name="movement">The state that its animator begins.</param>
    public void OnMovementBegan(string movement)
    {
        if (SoundOf(movement) is { } sound)
            Play(sound, sound == Cheer ? ChorusVolume : 1);
    }

    /// <summary>Giggles at a touch, even when the guest is too busy to move.</summary>
    public void Giggle() => Play(Own("giggle"), 1);

    private void Play(string sound, float volume)
    {
        _touch.Voice.Volume = volume;
        _touch.Voice.Clip = Content.Sound(sound);
        _touch.Voice.Play();
    }

    private string? SoundOf(string movement) => GuestActions.TriggerOf(movement) switch
    {
        GuestActions.Hello or GuestActions.ToMenu => Own("hello"),
        GuestActions.Sad => Own("sigh"),
        GuestActions.AfterEat or GuestActions.DeliciousAlways => Own("yum"),
        GuestActions.Happy or GuestActions.Dance or GuestActions.OnOtherHeroDrop => Cheer,
        GuestActions.Attention or GuestActions.AttentionMenu => Own("hey"),
        GuestActions.Eat => "munch",
        GuestActions.Drink => "gulp",
        GuestActions.Slurp => "slurp",
        GuestActions.CreamFace => "lick",
        GuestActions.Sneeze => "sneeze",
        GuestActions.Freeze => "teeth",
        GuestActions.Steam => "steam",
        GuestActions.Sour => "sour",
        GuestActions.Tears => "tears",
        _ => null,
    };

    private string Own(string sound) => $"{_guest}-{sound}".ToLowerInvariant();
}
