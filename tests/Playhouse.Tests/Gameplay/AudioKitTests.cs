using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class AudioKitTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });

    public AudioKitTests() => _host.Root.Add("Services", new DependencesBuilderProxy());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Each_visit_of_a_scene_sounds_and_nothing_goes_on_in_the_next()
    {
        Scenes.Register<NoisyRoom>("A");
        Scenes.Register<NoisyRoom>("B");
        Scenes.Register<SilentRoom>("Silent");
        foreach (var room in "ABBA")
        {
            Open($"{room}");
            _host.Play(0.5f);
            Assert.Equal(6, Scenes.FindAll<BaseSoundPlayer>().Count(player => player.IsPlaying));
            Assert.Equal(0, Garbage.Of(_host.Frame));

            Open("Silent");
            _host.Play(0.1f);
            var left = Census.OfEverything().Counts;
            Assert.Equal(0, left["sound"]);
            Assert.DoesNotContain(left.Keys, name => name.StartsWith("destroyed") || name.StartsWith("task"));
        }
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Fact]
    public void Players_that_come_later_find_the_kit_although_the_scene_between_has_gone()
    {
        Scenes.Register<SilentRoom>(ConstantScenes.TransitionScene);
        Scenes.Register<NoisyRoom>("A");
        Open(ConstantScenes.TransitionScene);
        var between = Scenes.Active;
        var load = Scenes.LoadAdditive("A");
        Finish(load);
        Scenes.Unload(between);
        _host.Frame();

        var player = load.Scene!.Root.Add(new SoundPlayer());
        player.Play(load.Scene.Root.AddSoundItem("tunes", "long"));
        _host.Frame();

        Assert.True(player.IsPlaying);
    }

    [Fact]
    public void A_group_has_the_first_playlist_of_a_language_or_else_its_default_one()
    {
        var english = Playlist("en", ("hello", "hi"), ("bye", "bye"));
        var greetings = new SoundGroup
        {
            _groupId = "greetings",
            _defaultPlayList = english,
            _localizedPlayLists = [Playlist("de", ("hello", "hallo")), Playlist("de", ("hello", "moin")), new SoundPlayList("fr", english)],
        };
        var provider = new SoundDataProvider { _library = new() { _groups = [greetings, new() { _groupId = "greetings" }] } };
        var (hello, bye) = (new SerializedSoundIdentifier("greetings", "hello"), new SerializedSoundIdentifier("greetings", "bye"));

        Assert.Equal("hi", provider.Get(hello).GetAssetReference());
        foreach (var (language, clip) in ((string, string)[])[("en", "hi"), ("de", "hallo"), ("fr", "hi"), ("es", "hi")])
            Assert.Equal(clip, provider.Get(hello, language).GetAssetReference());
        var error = Assert.Throws<KeyNotFoundException>(() => provider.Get(bye, "de"));
        Assert.Contains("has no \"bye\" in its playlist \"de\"", error.Message);
        Assert.Throws<KeyNotFoundException>(() => provider.Get(new SerializedSoundIdentifier("greetings", "Hello")));
    }

    private static SoundPlayList Playlist(string language, params (string Id, string Clip)[] sounds) =>
        new() { _localization = language, _soundMap = [.. sounds.Select(sound => new SoundData(sound.Clip, "greetings", sound.Id))] };

    private void Open(string scene) => Finish(Scenes.Load(scene));

    private void Finish(SceneLoad load)
    {
        while (!load.Done)
            _host.Frame();
    }

    private sealed class SilentRoom : SceneDefinition
    {
        protected override void Build(SceneObject root) { }
    }

    /// <summary>Its players wake before its kit.</summary>
    private sealed class NoisyRoom : SceneDefinition
    {
        protected override void Build(SceneObject root)
        {
            var (item, items) = (root.AddSoundItem("tunes", "long"), root.AddSoundItems("tunes", "long", "short"));
            var sequence = root.AddSoundSequence(new("tunes", "long"), new("tunes", "short"));
            var (player, loop, fading) = (new SoundPlayer { _track = "Music" }, new LoopedSoundPlayer(), new CrossFadingSoundPlayer());
            var (sentence, chatter, routine) = (new SequencedSoundPlayer(), new LoopedSequencedSoundPlayer(), new SoundPlayerRoutine());
            foreach (var each in (BaseSoundPlayer[])[player, loop, fading, sentence, chatter, routine])
                root.Add("Player", each);
            root.Add(new Begins
            {
                _plays =
                [
                    () => player.Play(item), () => player.PlayOneShot(item), () => loop.Play(item), () => fading.Play(items),
                    () => sentence.Play(sequence), () => chatter.Play(sequence), () => routine.Play(sequence),
                ],
            });
            root.AddAudioKit(("tunes", [("long", "fanfare"), ("short", "tap")]));
        }
    }

    private sealed class Begins : Component
    {
        internal Action[] _plays = [];

        protected override void OnStart()
        {
            foreach (var play in _plays)
                play();
        }
    }
}
