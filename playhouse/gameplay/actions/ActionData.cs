namespace Playhouse.Gameplay;

/// <summary>How long an action waits.</summary>
public class ActionData : Asset
{
    /// <summary>Seconds of game time. A change counts only until somebody has waited.</summary>
    internal float _duration;

    private Wait? _instruction;

    /// <summary>A wait of this duration, which all who share this data use.</summary>
    public Wait GetYieldInstruction() => _instruction ??= Wait.Seconds(_duration);
}
