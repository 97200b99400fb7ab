namespace Playhouse.Core;

/// <summary>Somebody who waited for an object failed when it came.</summary>
public sealed class InjectCallbackException(string message, Exception? inner = null) : Exception(message, inner);
