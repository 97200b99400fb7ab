namespace Playhouse.Services;

/// <summary>What all records of the server have.</summary>
public abstract class BaseModel
{
    public long ID { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
}
