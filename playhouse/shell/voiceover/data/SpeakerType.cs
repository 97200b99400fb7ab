namespace Playhouse.Shell;

/// <summary>Speakers of different types talk side by side and are cancelled apart.</summary>
public enum SpeakerType
{
    InstructionSpeaker,
    ObjectSpeaker,
}
