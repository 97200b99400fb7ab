namespace Playhouse.Core;

/// <summary>What a service answers to <see cref="RequestData"/>: a result or an error.</summary>
public sealed class ResponseData<T>
{
    public long Id { get; set; }
    public string? JsonRpc { get; set; }
    public T? Result { get; set; }
    public ErrorData? Error { get; set; }
}
