namespace Brambleway;

/// <summary>Lets other features ask for the weather and end the snow.</summary>
public sealed class WeatherControl(WeatherSystem weather, SnowingPlayer snowingPlayer)
{
    public bool IsCurrentWeather(int index) => index == weather.CurrentWeatherIndex;

    public void StopAllWeatherChange() => snowingPlayer.Stop();
}
