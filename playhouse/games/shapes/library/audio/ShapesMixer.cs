namespace Playhouse.Games.Shapes;

/// <summary>The two branches of the mix that the game's switches silence by their "Volume". What a switch did lasts for the run.</summary>
public static class ShapesMixer
{
    public const string Volume = "Volume";

    /// <summary>The volume of a branch while its switch is on, in dB.</summary>
    public const float VoiceOn = -1;

    /// <inheritdoc cref="VoiceOn"/>
    public const float MusicOn = -12;

    /// <summary>What music gains, in dB: our tunes are recorded softer than the switch takes them to be.</summary>
    private const float TuneGain = 9;

    private static readonly PerRun<MixGroup> _voice = new(static () => AddSwitched(MixGroup.Master, VoiceOn));
    private static readonly PerRun<MixGroup> _music = new(static () => AddSwitched(AddLouder(Gameplay.Music.Group), MusicOn));

    /// <summary>What is said, and all effects.</summary>
    public static MixGroup Voice => _voice.Value;

    public static MixGroup Music => _music.Value;

    private static MixGroup AddSwitched(MixGroup parent, float volume)
    {
        var group = parent.Add("Shapes", parameter: Volume);
        group.Volume = volume;
        return group;
    }

    private static MixGroup AddLouder(MixGroup parent)
    {
        var group = parent.Add("Louder");
        group.Volume = TuneGain;
        return group;
    }
}
