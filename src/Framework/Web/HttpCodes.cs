namespace Quarn.Core.Web;

/// <summary>Codes without a name here are kept as the server sent them.</summary>
public enum HttpCodes : long
{
    Ok = 200,
    Created = 201,
    NoContent = 204,
    BadRequest = 400,
    Unauthorized = 401,
    Forbidden = 403,
    NotFound = 404,
    Conflict = 409,
    ServerErrorLowerBound = 500,
    ServerErrorUpperBound = 599,

    /// <summary>No answer came.</summary>
    Unknown = long.MaxValue,
}
