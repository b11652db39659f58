using Quarn.Core.Asyncs;

namespace Quarn.Audio;

/// <summary>A sound under way, and what it is known by.</summary>
public readonly record struct AudioPair(object _key, Speaker audioSource, PromiseCompletionSource? CompletionSource);
