using System.Globalization;

namespace Playhouse.Shell;

// What grown-ups have chosen, and what the app has done once.
public sealed partial class UserPreferences
{
    public event Action? onAudioVolumeChange;

    /// <summary>Saved at once.</summary>
    public bool IsSendUserId { get => UserPrefs.Get("IsSendUserId", false); set => UserPrefs.Save("IsSendUserId", value); }

    /// <summary>How the window was left. Saved at once.</summary>
    public bool FullScreen { get => UserPrefs.Get("full_screen", false); set => UserPrefs.Save("full_screen", value); }

    /// <summary>0 to 1. It is only kept: no music follows it.</summary>
    public float MusicVolume { get => UserPrefs.Get("music_volume", 1f); set => SetVolume("music_volume", value); }

    /// <summary>0 to 1. Of all sounds, only <see cref="ButtonSound"/> follows it.</summary>
    public float SoundFXVolume { get => UserPrefs.Get("sfx_volume", 1f); set => SetVolume("sfx_volume", value); }

    /// <summary>Day or night among the books. Saved at once, with the time of the choice.</summary>
    public int ViewMode
    {
        get => UserPrefs.Get("view_mode", 0);
        set
        {
            ViewModeLastChangeDate = ThisDevice.LocalTime.ToString("s", CultureInfo.InvariantCulture);
            SetAndSaveAll("view_mode", value);
        }
    }

    /// <summary>In a form that every culture reads alike; earlier versions wrote it in the device's own.</summary>
    public string ViewModeLastChangeDate
    {
        get => UserPrefs.Get("view_mode_last_changed_date", "");
        set => UserPrefs.Set("view_mode_last_changed_date", value);
    }

    private void SetVolume(string key, float volume)
    {
        if (volume == UserPrefs.Get(key, 1f))
            return;
        UserPrefs.Set(key, Calc.Clamp01(volume));
        onAudioVolumeChange?.Invoke();
    }
}
