namespace Playhouse.Services;

/// <summary>Names an action, or a value that the server keeps.</summary>
public sealed class KelvoAction(string key) : BaseRequest
{
    public string Key => key;
}
