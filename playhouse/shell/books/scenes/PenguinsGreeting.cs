using Playhouse.Books;

namespace Playhouse.Shell;

/// <summary>The voice that greets in the penguin's book.</summary>
internal static class PenguinsGreeting
{
    public static void AddTo(SceneObject root, Player player)
    {
        var voice = root.Add(VoiceOver.Make(SpeechData.Of("pip", (SpeechType.Greeting, ["say-pip-hello", "say-pip-again"]))));
        voice.Get<MusicDucker>()!._music = player.audioMixer;
        var speaker = voice.Get<SingleSpeechPlayer>()!;
        speaker._defaultSpeechType = SpeechType.Greeting;
        voice.Add(new RuzzikGameVoiceOver { _player = player, speechPlayer = speaker });
    }
}
