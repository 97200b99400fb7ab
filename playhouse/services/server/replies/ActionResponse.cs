namespace Playhouse.Services;

/// <summary>An action that the server offers this device, and how far it has come.</summary>
public sealed class ActionResponse
{
    public int Id { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
    public string? Name { get; set; }
    public string? Key { get; set; }
    public bool Active { get; set; }
    public int Circle { get; set; }
    public bool Multiple { get; set; }
    public object? TimeOut { get; set; }
    public bool Apple { get; set; }
    public bool Google { get; set; }
    public ActionState? ActionState { get; set; }
}
