namespace Playhouse.Services;

/// <summary>What all records of the server have.</summary>
public abstract class BaseModel
{
    public long ID { get; set; }
    public DateTime CreatedAt { get; set; }

    /// <summary>
    /// A time that comes with an offset, such as "+02:00", is read as a local one. Kept so, its day would change as a family travels.
    /// </summary>
    public DateTime UpdatedAt { get; set => field = value.Kind == DateTimeKind.Local ? value.ToUniversalTime() : value; }
}
