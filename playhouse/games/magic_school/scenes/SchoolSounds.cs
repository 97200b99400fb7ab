using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The school's sound groups and the tunes of its rooms.</summary>
internal static class SchoolSounds
{
    /// <summary>Everything that the raccoon utters, and what is heard of its magic.</summary>
    public const string Hero = "Hero";

    /// <summary>What is heard of the hall and its panel.</summary>
    public const string Hall = "Hall";

    private static readonly (SceneName Room, string Tune)[] _tunes = [(SceneName.Menu, "shared/menu")];

    public static Template[] Managers => [new Template("Audio", MakeAudio)];

    private static SceneObject MakeAudio()
    {
        var audio = new SceneObject("Audio", new SilentOutside());
        var sounds = audio.Add("Sounds");
        foreach (var (room, tune) in _tunes)
            sounds.Add($"{room}", new Playlist { Clips = [Content.Sound(tune)], Group = Music.Group, Volume = 0.6f });
        foreach (var group in (SoundGroup[])[HeroVoice.Group, HallSounds.Group])
            sounds.Add(group.GroupName.Name, new SoundSet { Variations = [.. group.SoundNames.Select(Load).OfType<SoundClip>()] });
        return audio;
    }

    private static SoundClip? Load(SoundName sound) => Content.FindSound($"{MagicSchoolGame.Pack}/{sound.NameToPlay}");

    /// <summary>Lets nothing be heard of it while the child is in another game. The next visit switches it on.</summary>
    private sealed class SilentOutside : Component
    {
        protected override void OnWake() => Scenes.Loaded += Follow;

        protected override void OnDestroy() => Scenes.Loaded -= Follow;

        private void Follow(Scene scene) => SceneObject.Active = MSScenesManager.instance != null;
    }
}
