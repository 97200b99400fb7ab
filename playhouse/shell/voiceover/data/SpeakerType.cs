namespace Playhouse.Shell;

/// <summary>Speakers of different types talk side by side and are canceled apart.</summary>
public enum SpeakerType
{
    InstructionSpeaker,
    ObjectSpeaker,
}
