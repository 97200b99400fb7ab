namespace Playhouse.Services;

/// <summary>A value that the server keeps under a key.</summary>
public sealed class CustomDataResponse<T>
{
    public int Id { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
    public string? Key { get; set; }

    /// <summary>The value itself.</summary>
    public T? Json { get; set; }
}
