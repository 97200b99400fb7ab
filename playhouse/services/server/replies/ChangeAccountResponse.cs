namespace Playhouse.Services;

public sealed class ChangeAccountResponse
{
    /// <summary>A letter is on its way to the account's owner.</summary>
    public bool Send { get; set; }
}
