namespace Playhouse.Services;

/// <summary>How far this device has come with an <see cref="ActionResponse"/>.</summary>
public sealed class ActionState : BaseModel
{
    public object? LastActionAt { get; set; }
    public int CircleCount { get; set; }
    public bool Completed { get; set; }
}
