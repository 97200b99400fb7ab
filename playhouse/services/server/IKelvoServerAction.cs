namespace Playhouse.Services;

/// <summary>Actions that the server keeps for each device. Null comes back when it knows none of this key, or can't be asked.</summary>
public interface IKelvoServerAction
{
    Task<ActionResponse?> CheckAction(string actionKey);

    Task<ActionResponse?> InitAction(string actionKey);
}
