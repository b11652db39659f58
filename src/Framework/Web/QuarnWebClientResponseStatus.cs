namespace Quarn.Core.Web;

/// <summary>The first four are those of the engine's web calls, by number.</summary>
public enum QuarnWebClientResponseStatus
{
    None,
    Success,
    ConnectionError,
    ProtocolError,
    DataProcessingError,

    /// <summary>Something failed on our side: before the request went out, or while reading the answer.</summary>
    ClientException,
}
