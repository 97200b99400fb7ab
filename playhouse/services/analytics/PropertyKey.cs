namespace Playhouse.Services;

/// <summary><see cref="Doruz"/> goes by the column alone, any other sender by the name.</summary>
public readonly record struct PropertyKey(string Name, DoruzColumns Column);
