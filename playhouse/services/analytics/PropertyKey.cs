namespace Playhouse.Services;

/// <summary>The two names of an event's property: <see cref="Doruz"/> sends the column, any other sender the name.</summary>
public readonly record struct PropertyKey(string Name, DoruzColumns Column);
